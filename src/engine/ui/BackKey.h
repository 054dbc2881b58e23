#pragma once

namespace Input {

/// For a window in front of the whole game: while the callback's owner lives, the back key goes to it alone. The
/// latest grab comes first.
void GrabBackKey(Callback<> onBack);

}  // namespace Input
