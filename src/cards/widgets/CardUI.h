#pragma once

#include "cards/PlayerEnums.h"
#include "cards/widgets/TouchCard.h"

class PlayerBase;
struct PlayerInMatch;

/// Any widget that shows one player card. A class that overrides one `Apply` or `Adjust` needs `using` for the others.
class CardUI : public TouchCard {
 public:
  int uniqueID() const override;
  int playerID() const;

  /// Shows a card that nobody owns.
  virtual void Apply(int playerUID, uint8_t enchant, uint8_t rank);
  virtual void Apply(const Ptr<PlayerBase>& player) { playerBase = player; }
  virtual void Apply(const PlayerInMatch& player);
  /// Redraws the widget after its card has changed. Returns false if the widget shows another card.
  virtual bool Adjust(int playerUID, uint8_t enchant, uint8_t rank);
  virtual bool Adjust(const Ptr<PlayerBase>& player);
  virtual bool Adjust(const PlayerInMatch& player);

  virtual void SetLockActive(bool /*isActive*/, bool /*isAwakening*/) {}
  virtual void SetCheckActive(bool /*isActive*/) {}
  virtual void SetConditionActive(bool /*isActive*/, bool /*isAwakening*/) {}
  virtual void SetOverall(int /*overall*/, bool /*isAwakening*/) {}
  virtual void SetDetailActive(bool /*isActive*/) {}
  virtual void ResetCardActive() {}
  virtual void SetTextureColor(Color /*color*/) {}
  virtual void SetTrainingActive(bool /*isActive*/, bool /*isAwakening*/) {}

  static Ptr<PlayerBase> GetPlayerBase(int playerUID, uint8_t enchant, uint8_t rank);
  static Ptr<PlayerBase> GetPlayerBase(int playerID, PlayStyle playStyle);

  Ptr<PlayerBase> playerBase;

 protected:
  int designID() const override { return playerID(); }
};
