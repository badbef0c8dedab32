// The colours in which the guardian is painted.

export const wood = '#c98a4e'
export const pale = '#f0c489'
export const coral = '#ee6f57'
export const teal = '#35a79c'
export const gold = '#f8c24a'
export const deep = '#6a3524'
