"""Runs a script and lists the modules that it used, so that the build knows when to run it again: run.py SCRIPT OUT STAMP."""
import runpy
import sys
from pathlib import Path

script, out, stamp = sys.argv[1:]
sys.argv = [script, out]
runpy.run_path(script, run_name="__main__")
here = Path(__file__).parent
files = [getattr(module, "__file__", None) for module in list(sys.modules.values())]
used = " ".join(file.replace(" ", "\\ ") for file in files if file and here in Path(file).parents)
Path(f"{stamp}.d").write_text(f"{stamp}: {used}\n")
Path(stamp).touch()
