"""Writes the tables that the game reads."""


def constants(figures):
    """The rows of a table of constants, from a dict in the order of their keys. The client reads the first; the second is
    for people, and for the test that holds it to the code's."""
    return [figures.values(), figures.keys()]


def save_tables(out, tables):
    """`tables` holds each table's rows by its name."""
    (out / "TBL").mkdir(parents=True, exist_ok=True)
    for name, rows in tables.items():
        (out / "TBL" / f"{name}.csv").write_text("".join(",".join(map(str, row)) + "\n" for row in rows), encoding="utf-8")
