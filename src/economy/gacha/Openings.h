#pragma once

/// A queue of openings, the screens that show opened cards, drafts and packages: the user sees them one after another.
namespace Openings {

/// Shows an opening at once, or when those before it have been closed.
void WhenFree(Callback<> opening);
/// Calls `message` when no opening is left to watch.
void Afterwards(Callback<> message);
/// Shows the next opening, after one has been closed.
void ShowNext();
/// Drops everything that waits.
void Forget();

}  // namespace Openings
