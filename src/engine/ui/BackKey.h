#pragma once

namespace Input {

/// Gives the back key to this callback alone, as long as its owner lives. Of several such callbacks, the latest gets
/// the key. Use it for a window in front of the whole game.
void GrabBackKey(Callback<> onBack);

}  // namespace Input
