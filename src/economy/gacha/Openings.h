#pragma once

/// Whatever was opened is watched one after another: cards, drafts and packages.
namespace Openings {

/// Runs at once, or when the opening that is being watched has been closed.
void WhenFree(Callback<> opening);
/// Runs when the opening that comes next has been watched.
void Afterwards(Callback<> message);
/// One has been closed.
void ShowNext();
/// Those that wait are never shown.
void Forget();

}  // namespace Openings
