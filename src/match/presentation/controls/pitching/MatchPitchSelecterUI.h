#pragma once

#include "cards/PlayerEnums.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

struct PlayerPitchStat;

/// The wheel of the pitcher's pitches, one for each direction of the stick. Once one is chosen, it is shown alone.
class MatchPitchSelecterUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows the wheel, with nothing chosen.
  void Reset();
  /// `next` locks the choice and shows it in place of the wheel.
  void ChangeStep(bool next);
  /// Chooses the pitch in this direction; changes nothing if there is none.
  void OnSeletected(int direction);
  /// The chosen pitch; the pitcher's first one while none is chosen.
  PitchType selectType() const;

  int selectedIdx = -1;
  /// Called when the user has tapped a pitch on the wheel, which chooses it.
  Callback<> onTap;

 private:
  struct PitchItemUI {
    void Set(const PlayerPitchStat& pitch) const;

    Ref<Object> gameObject;
    Ref<Label> label_Name, label_Rank;
    Ref<Sprite> sprite_GradeBG, sprite_SelectBG;
    RECORD_FIELDS(gameObject, label_Name, label_Rank, sprite_GradeBG, sprite_SelectBG)
  };

  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void Highlight(int index);

  Ref<Object> object_Selecter;
  std::vector<PitchItemUI> item_pitches;
  PitchItemUI item_Selected;
  bool isLock = false;
};
