#pragma once

class Label;
class Picture;
class Sprite;
struct EnchantTrainerData;

/// A trainer is an item that raises the chance of one enchant. Shows that of one grade, and how many the user has.
class TrainerItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const EnchantTrainerData& data, int ownedCount, bool isSelected);

  Callback<> onClick;

 private:
  void OnClickTrainer() { onClick(); }

  Ref<Sprite> sprite_Select, sprite_Grade;
  Ref<Picture> texture_TrainerIcon;
  Ref<Label> label_Count;
};
