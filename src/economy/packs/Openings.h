#pragma once

/// An opening is a screen that shows what came out of a card pack, a draft or a package. The user sees one after
/// another, so the others wait in a queue.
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
