#pragma once

/// Some kinds of growth can be repeated, up to a goal or a number of times. This is the row of goals, or of numbers, of
/// which exactly one is chosen.
class RepeatOptionsUI : public Component {
 public:
  struct Option {
    int value = 0;
    Text caption;
    /// A grade's colour, for the caption and a stripe below it.
    std::optional<Color> color = {};
    bool isEnabled = true;
  };

  void Describe(Fields& f) override;
  /// Shows the options; if `chosen` is not among them, the first is chosen.
  void Apply(const std::vector<Option>& options, int chosen);
  int value() const { return value_; }

  /// Called when the user has chosen an option.
  Callback<> onChange;

 private:
  void Select(int value);

  Ref<Object> optionTemplate;
  std::vector<std::pair<int, Ref<Object>>> buttons_;
  int value_ = 0;
};
