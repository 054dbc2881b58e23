#pragma once

namespace Match {

/// Moves a widget to where the match camera sees `anchor`; false when that is hidden or behind the camera.
bool PlaceOver(Object& widget, const Ref<Object>& anchor);

}  // namespace Match
