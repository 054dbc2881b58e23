#pragma once

class Label;

namespace Unit {

/// A screen's fixed captions, by number. In layouts they are `labels.0`, `labels.1` ...
struct StringUIs {
  explicit StringUIs(int count = 0) : labels(count) {}
  void Describe(Fields& f);

  /// False when there is no such number; a slot without a label counts as set.
  bool Apply(int index, const Text& text);
  /// The same, and logs a failure.
  static bool SetLabel(StringUIs& ui, int index, const Text& text);

  std::vector<Ref<Label>> labels;
};

}  // namespace Unit
