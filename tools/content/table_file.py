"""Writes the tables that the game reads."""


def save_tables(out, tables):
    """`tables` holds each table's rows by its name."""
    (out / "TBL").mkdir(parents=True, exist_ok=True)
    for name, rows in tables.items():
        (out / "TBL" / f"{name}.csv").write_text("".join(",".join(map(str, row)) + "\n" for row in rows), encoding="utf-8")
