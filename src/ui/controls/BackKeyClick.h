#pragma once

#include "engine/scene/Component.h"

/// While its touch area is shown, the back key clicks it: for what closes a list that lies over a page. A box that
/// comes over the list closes first.
class BackKeyClick : public Component {
 protected:
  void OnEnable() override;
  void OnDisable() override { grab_.reset(); }

 private:
  /// While this exists, the back key goes to the touch area.
  std::optional<Tracked> grab_;
};
