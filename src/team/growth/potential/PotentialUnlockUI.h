#pragma once

class CardUI;
class PlayerBase;
class Sprite;

/// The moment in which a card's potential comes to light. It passes by itself, or with a touch.
class PotentialUnlockUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Show(const Ptr<PlayerBase>& player);
  void Close() { object().SetActive(false); }

 private:
  void OnReveal();

  Ref<CardUI> card;
  Ref<Sprite> sprite_grade;
};
