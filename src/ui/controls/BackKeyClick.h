#pragma once

#include "engine/scene/Component.h"

/// Lets the back key click the touch area on this object, for example to close an open list. If a box has opened over
/// the list, the back key closes the box first.
class BackKeyClick : public Component {
 protected:
  void OnEnable() override;
  void OnDisable() override { grab_.reset(); }

 private:
  /// While this has a value, the back key clicks the touch area.
  std::optional<Tracked> grab_;
};
