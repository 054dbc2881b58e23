#pragma once

class Label;
class Picture;
class Sprite;
struct EnchantTrainerData;

/// Shows one grade of trainer, and how many of these the user has. A trainer is an item that raises the chance of
/// bringing a card to its next level, for one attempt.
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
