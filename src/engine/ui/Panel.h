#pragma once

#include "engine/scene/Fields.h"

/// Groups what is below it: fades it, may clip it to its box, and may lift it out of the tree's drawing order.
class Panel : public Component {
 public:
  /// In layouts: `depth`, `alpha`, `clip`.
  void Describe(Fields& f) override;

  /// Its own depth, else that of the panel above it, else 0. Greater is in front; the tree's order settles a tie.
  int depth() const;
  bool hasOwnDepth() const { return depth_.has_value(); }
  void SetDepth(int depth) { depth_ = depth; }

  float alpha = 1;
  bool clip = false;

 private:
  std::optional<int> depth_;
};
