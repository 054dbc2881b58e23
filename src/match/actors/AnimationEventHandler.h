#pragma once

#include "engine/scene/Event.h"
#include "engine/scene/Fields.h"

class ClipPlayer;

/// Raises an event whenever the first clip of its object's clip player passes one point.
class AnimationEventHandler : public Component {
 public:
  void Describe(Fields& f) override;

  Event aniEvent;
  /// The point, as a fraction of the clip's length.
  float eventTime = 0;

 protected:
  void OnCreate() override;
  void OnLateUpdate() override;

 private:
  Ref<ClipPlayer> animation;
  float progress = 0;
};
