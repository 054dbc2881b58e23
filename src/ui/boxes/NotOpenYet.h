#pragma once

// The entries of screens that the game already calls but does not have. `git grep 'NotOpenYet()'` lists them.

/// Tells the user, in a toast, that the place they asked for is not part of the game yet.
void ShowNotOpenYet();
/// Marks an entry that the user did not ask for, and that therefore passes in silence.
inline void SkipNotOpenYet() {}
