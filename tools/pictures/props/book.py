"""The list of all small pictures."""
ITEMS = {}


def add(path, w, h, body, what, box=None, nine=None):
    """A picture: its resource path, size in canvas units, drawing and meaning; `nine` = x, y, w, h that stretches."""
    if path.lower() in (p.lower() for p in ITEMS):
        raise ValueError('twice: ' + path)
    ITEMS[path] = dict(w=w, h=h, body=body, what=what, box=box, nine=nine)
