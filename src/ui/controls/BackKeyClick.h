#pragma once

#include "engine/scene/Component.h"

/// Makes the back key click the touch area on its object, which closes an open list, for example. If a box has opened
/// over the list, the back key closes that first.
class BackKeyClick : public Component {
 protected:
  void OnEnable() override;
  void OnDisable() override { grab_.reset(); }

 private:
  /// While this has a value, the back key clicks the touch area.
  std::optional<Tracked> grab_;
};
