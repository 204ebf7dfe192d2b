"""Rooms, stages, streets, houses, furniture, vans, light sticks."""
from . import book, weekly, office, rooms, van, home, furniture, town, concert, endings, small, sticks, shows


def pictures():
    """Path: what it shows, and what draws it."""
    return {path: (item['what'], lambda i=item: book.build(i)) for path, item in book.ITEMS.items()}
