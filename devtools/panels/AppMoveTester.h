#pragma once

#include "engine/scene/Object.h"

/// Shows a button for every link that a banner or a mission may contain.
class AppMoveTester : public Component {
 public:
  static Ref<AppMoveTester> Build(Object& goParent) { return goParent.Add<AppMoveTester>(); }

  void Describe(Fields& f) override;
};
