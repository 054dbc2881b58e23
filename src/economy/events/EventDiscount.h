#pragma once

class Label;

/// Shows on a button or beside a price what an event changes: a discount or, despite the name, a bonus.
class EventDiscount : public Component {
 public:
  void Describe(Fields& f) override;
  void SetActive(bool value) { object().SetActive(value); }
  void SetString(int evtRate, StringId stringID = StringId{925645});

 private:
  Ref<Label> label_Evt;
};
