#pragma once

class Label;
class Picture;
class Sprite;
struct EnchantTrainerData;

/// The trainer of one grade, with how many of them the user has.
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
