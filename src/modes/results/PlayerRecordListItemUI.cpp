/*
 * Fills one row of a table of player records. Apply sets the background, checks the record's kind,
 * names the row's object for sorting, and then shows the player, his team and his figures. For the
 * player's look it builds a temporary card from the data in the record, because the widgets take a
 * card and not a record.
 */
#include "modes/results/PlayerRecordListItemUI.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerRecordListItemUI)

static Ptr<PlayerBase> DisplayCard(const CountedRecord& record) {
  if (record.isMyPlayer) {
    // A user-made player is built from his unique ID, other players from their player UID. The
    // name has to be set from the record.
    Ptr<MyPlayerBase> created = PlayerFactory::BuildNewCard_MyPlayer(record.uniqueID(), record.enchant, record.rank);
    created->SetPlayerName(record.playerName);
    return created->playerBase;
  }
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(record.playerUID(), record.enchant, record.rank);
  if (!card) return {};
  card->Set_Awakening(record.isAwakening);
  card->Set_PotentialGrade(PotentialGrade(record.potentialGrade));
  return card;
}

void PlayerRecordListItemUI::Describe(Fields& f) { FIELDS(label_Idx, sprite_RecordBG, uiPlayer, uiRecord); }

void PlayerRecordListItemUI::Apply(int index, const Ptr<IRecord>& record, bool isPitcher, bool isMyTeamMark) {
  // Comes before the check below, so that a row without a fitting record still has its stripe.
  SetBG(index, isMyTeamMark);
  // A pitcher's row also needs uiRecord, while a batter's row goes on without it and just shows no
  // figures.
  if (isPitcher ? !record.As<PitcherRecord>() || !uiRecord : !record.As<BatterRecord>()) return;

  isPitcher ? NameAsPitcher(index) : NameAsBatter(*record.As<BatterRecord>());
  // The order of 1 makes the row show its number.
  SetPlayerInfo(*record.As<CountedRecord>(), index, 1);
  SetTeamInfo(record->teamID);
  if (uiRecord) uiRecord->Apply(record);
}

void PlayerRecordListItemUI::SetPlayerInfo(const CountedRecord& record, int no, int order) {
  using namespace UnitEnum;
  // With no 3, an order of 1 shows "3" and an order of 2 shows "-". This is set before the card is
  // checked, so the number appears even if no card can be built.
  UIUtil::SetLabel(label_Idx, order < 2 ? std::to_string(no) : "-");
  Ptr<PlayerBase> card = DisplayCard(record);
  if (!card || !uiPlayer) return;
  uiPlayer->SetPlayerName(card, NameType::Name_Only);
  uiPlayer->SetPlayerYear(card, Size::Large, false, NameType::Name_Only);
  uiPlayer->SetPlayerPosition(::PlayerPosition(record.position), Language::English, card->IsAwakening());
  uiPlayer->SetPlayerEnchant(card, Size::Small);
  uiPlayer->SetPlayerRank(card, Size::Small);
  uiPlayer->SetPlayerPicture(Size::Small, card);
  uiPlayer->SetAwakening(card->IsAwakening());
}

void PlayerRecordListItemUI::SetTeamInfo(int teamID) {
  if (!uiPlayer) return;
  uiPlayer->SetTeamNameFromTeamID(teamID, UnitEnum::Language::English, UnitEnum::Length::Short);
  uiPlayer->SetTeamSymbolFromTeamID(teamID, UnitEnum::TeamSymbol::Symbol_32);
}

void PlayerRecordListItemUI::SetBG(int slotNo, bool isUserTeamMark) {
  // The user's mark takes precedence over the stripes. Without it, odd rows get SLT_001 and even
  // rows SLT_002.
  UIUtil::SetSprite(sprite_RecordBG, isUserTeamMark ? "SLT_003" : slotNo % 2 != 0 ? "SLT_001" : "SLT_002");
}

void PlayerRecordListItemUI::SetRecordType(int index, UnitEnum::PlayerRecord recType) {
  if (uiRecord) uiRecord->SetType(index, recType);
}

// An order of 7 gives "P[000.007]". The padding makes sorting by text agree with sorting by
// number.
void PlayerRecordListItemUI::NameAsPitcher(int order) { object().name = Format("P[000.{0:000}]", order); }

void PlayerRecordListItemUI::NameAsBatter(const BatterRecord& record) {
  // Lineup slot 3 with order 2 gives "B[003.02]", which sorts a substitute right after the player
  // he follows in that slot. "B" also sorts before "P", so batters come before pitchers.
  object().name = Format("B[{0:000}.{1:00}]", int{record.lineup}, int{record.order});
}
