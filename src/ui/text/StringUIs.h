#pragma once

class Label;

namespace Unit {

/// A screen's fixed captions, by number. In layouts they are `labels.0`, `labels.1` ...
struct StringUIs {
  explicit StringUIs(int count = 0) : labels(count) {}
  void Describe(Fields& f);

  /// Sets the caption with that number; false if there is none. A number whose label is missing in the layout counts as
  /// set.
  bool Apply(int index, const Text& text);
  /// Does the same, and logs a failure.
  static bool SetLabel(StringUIs& ui, int index, const Text& text);

  std::vector<Ref<Label>> labels;
};

}  // namespace Unit
