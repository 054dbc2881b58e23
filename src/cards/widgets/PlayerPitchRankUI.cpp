/*
 * Shows the grades of a pitcher's pitches, taken either from a card or from a player in a match.
 * The panel hands its source to each row, which gets the average of its own pitch and passes it to
 * `Show` to draw. `PlayerDefinePitchColorTBL` turns that average into a band, and the band
 * supplies both the grade's text and its colour.
 */
#include "cards/widgets/PlayerPitchRankUI.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefinePitchColorTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/PlayerInMatch.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerPitchRankUI)

namespace Unit {

void PlayerPitchRank::Apply(const Ptr<PlayerBase>& card, Bit32Flag flag) const {
  // `card` must not be null here; the panel's `Apply` checks it before it goes through the rows.
  Show(*card, card->GetPitchAverage(enum_Pitch, flag));
}

void PlayerPitchRank::Apply(const PlayerInMatch& player) const {
  Show(*player.card, AtOrEmpty(player.pitches, enum_Pitch));
}

void PlayerPitchRank::Show(const PlayerBase& card, int average) const {
  SetAtlas();
  SetPitchName(card, enum_Pitch);
  // Hides the grade of an empty slot. Its average of 0 would be shown as the lowest grade.
  for (const Ref<Component>& part : std::initializer_list<Ref<Component>>{sprite_RankBG, sprite_RankDeco, label_Rank}) {
    UIUtil::SetActive(part, card.IsValidPitch(enum_Pitch));
  }
  SetPitchRank(average);
  SetPitch(average);
}

void PlayerPitchRank::SetAtlas() const {
  // An atlas on the background means that this was done before. Without a background the
  // decoration gets no atlas either.
  if (!sprite_RankBG || sprite_RankBG->atlas) return;
  sprite_RankBG->atlas = Card::Utility::GetPlayerCardIconAtlas();
  if (sprite_RankDeco) sprite_RankDeco->atlas = sprite_RankBG->atlas;
}

void PlayerPitchRank::SetPitchName(const PlayerBase& card, PitchType pitch) const {
  UIUtil::SetLabel(label_Name, Manage::Utility::GetPitchTypeEngString(card.GetPitchID(pitch)));
}

void PlayerPitchRank::SetPitchRank(int average) const {
  const GradeBand* band = PlayerDefinePitchColorTBL::FindBand(average);
  UIUtil::SetLabel(label_Rank, band ? band->grade : "");
}

void PlayerPitchRank::SetPitch(int average) const {
  if (const GradeBand* band = PlayerDefinePitchColorTBL::FindBand(average)) {
    // An average without a band leaves the old colour in place, whereas `SetPitchRank` then clears
    // its label.
    UIUtil::SetColor(sprite_RankDeco, GetRankColor(average).WithAlpha(band->alpha));
  }
}

Color PlayerPitchRank::GetRankColor(int value) {
  const GradeBand* band = PlayerDefinePitchColorTBL::FindBand(value);
  return band ? ContentsColorTBL::GetColor(band->colorNo) : Color::White();
}

void PlayerPitchRankUI::Apply(const Ptr<PlayerBase>& card) {
  if (!card || statOption.enum_StatOption.empty()) return;
  for (const PlayerPitchRank& row : pitchRanks) row.Apply(card, statOption.Get());
}

void PlayerPitchRankUI::Apply(const PlayerInMatch& player) {
  // The options only decide whether to draw. The match's averages are shown as they are, without a
  // flag.
  if (statOption.enum_StatOption.empty()) return;
  for (const PlayerPitchRank& row : pitchRanks) row.Apply(player);
}

void PlayerPitchRankUI::SetType(int index, PitchType pitch) {
  if (HasIndex(pitchRanks, index)) pitchRanks[index].SetType(pitch);
}

}  // namespace Unit
