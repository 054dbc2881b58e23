#pragma once

/// Whatever was opened is watched one after another: cards, drafts and packages.
namespace Openings {

/// Runs at once, or when the opening that is being watched has been closed.
void WhenFree(Callback<> opening);
/// Runs when the next opening has been closed.
void Afterwards(Callback<> news);
/// One has been closed.
void ShowNext();
/// Those that wait are never shown.
void Forget();

}  // namespace Openings
