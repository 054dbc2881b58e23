/*
 * Translates between the index of an option on the screen and the value kept in the player who is
 * being created. A caller gets an index from the user or from RandomIndex, lets FindData write
 * that option into the player, and asks GetApplyString what to show. The functions share the state
 * behind myPlayer(): his position, hand types, face and height select the rows, so the order of
 * the calls matters. An index alone means nothing once that state has changed.
 */
#include "crafting/myplayer/creation/MyPlayerConvertUtility.h"

#include "cards/myplayer/MyPlayerCostumePartsDataTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/tables/MyPlayerCostumeTables.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"

namespace MyPlayer::MyPlayerConvertUtility {
namespace {

using enum MyCostumeType;
using Forms = MyPlayerPositionFormDataTBL;
using Positions = MyPlayerPositionDataTBL;
using Parts = MyPlayerCostumePartsDataTBL;
using TeamParts = MyPlayerCostumeTeamPartsDataTBL;
using Bodies = MyPlayerCostumeFormDataTBL;

constexpr int kHandsOfAll = 1, kMiddleHeight = 2, kMiddleBuild = 1;
// The tables' numbers for the first type of each group: FACE is 1, and HELMET is 11.
constexpr int kFirstPart = 1, kFirstTeamPart = 11;

int Look(MyCostumeType type) { return myPlayer().costumeDataValue.GetValue(type); }

// These ranges and the sums below rely on the order of MyCostumeType. Moving a type, or adding one
// inside a group, shifts the numbers by which the tables are searched.
bool IsPart(MyCostumeType type) { return type >= FACE && type <= HAIR_COLOR; }
bool IsTeamPart(MyCostumeType type) { return type >= HELMET && type <= UNDER_STYLE; }
/// The `costumeType`, the number by which the tables know this choice.
int PartOf(MyCostumeType type) { return kFirstPart + ToInt(type) - ToInt(FACE); }
// HELMET gives 11 + 0 = 11, and the type right after it gives 12.
int TeamPartOf(MyCostumeType type) { return kFirstTeamPart + ToInt(type) - ToInt(HELMET); }

const MyPlayerCostumePartsData* PartAt(MyCostumeType type, int index) {
  // Beards are listed per face, so the index counts within the face that the player has now. The
  // other parts need no such filter.
  return type == BEARD ? Parts::GetDataIndex(PartOf(type), Look(FACE), index)
                       : Parts::GetDataIndex(PartOf(type), index);
}

// An empty list gives 0 instead of a draw from an empty range; it is left to FindData to notice
// that the option doesn't exist.
int DrawBelow(int count) { return count > 0 ? Random::Int(0, count) : 0; }

bool TakeForm(int index) {
  MyPlayerBase& he = myPlayer();
  // The row depends on the position and on both hand types, so the same index can mean another
  // form after one of them changes.
  const auto* form = Forms::GetDataIndex(he.position, index, Forms::kFirstChoosable, he.pitcherType, he.batterType);
  if (!form) return false;
  // The subsection, motion path and hand type come from the same row and are set together, and
  // only if the row exists, so they can't end up describing different forms.
  he.playerFormSubSection = form->subSection;
  he.playerMotionPath = form->subSectionID;
  he.SetHandType(form->subSection);
  return true;
}

/// The value that belongs to an option for the player's looks; empty if there is no such option.
std::optional<int> LookAt(MyCostumeType type, int index) {
  // Reads one field of a row through a member pointer; a null row gives an empty result instead of
  // a crash.
  auto valueOf = [](const auto* row, auto field) { return row ? std::optional(row->*field) : std::nullopt; };
  if (IsPart(type)) return valueOf(PartAt(type, index), &MyPlayerCostumePartsData::subSectionUID);
  if (IsTeamPart(type))
    return valueOf(TeamParts::GetDataIndex(TeamPartOf(type), index), &MyPlayerCostumeTeamPartsData::subSection);
  if (type == HEIGHT) return valueOf(Bodies::GetHeightDataIndex(index), &MyPlayerCostumeFormData::height);
  // Builds are listed per height, so the index is read against the height that the player has now.
  return valueOf(Bodies::GetFormDataIndex(Look(HEIGHT), index), &MyPlayerCostumeFormDataBodyType::formID);
}

// Writes an option into the player and returns whether it exists. When a row is missing, the
// player keeps his earlier value.
bool Take(MyCostumeType type, int index) {
  switch (type) {
    case NONE:
      return false;
    case COLOR: {
      const auto* row = MyPlayerBasicDataColorTBL::GetDataIndex(index);
      if (row) myPlayer().playerBase->playStyle = PlayStyle(row->color);
      return row;
    }
    case POSITION_OPTION: {
      const auto* row = Positions::GetDataIndex(Positions::kPlaces, myPlayer().position, index);
      if (row) myPlayer().SetPlayerPositionOption(row->option);
      return row;
    }
    case POSITION_SIDE: {
      // The hands are listed under the fixed kHandsOfAll, where the places use the player's own
      // position, so the options for the hands are the same for every position.
      const auto* row = Positions::GetDataIndex(Positions::kHands, kHandsOfAll, index);
      if (row) myPlayer().SetPlayerHand(row->option);
      return row;
    }
    case FORM:
      return TakeForm(index);
    default:
      break;
  }
  // Types that have no case above and lie outside this range have nothing to store here. They
  // count as a success, so FindData logs no error for them.
  if (type < FACE || type > FORM_ID) return true;
  std::optional<int> value = LookAt(type, index);
  // What is kept is the value from the table, not the index. Look(FACE) and Look(HEIGHT) depend on
  // that when they select beards and builds.
  if (value) myPlayer().costumeDataValue.SettingValue(type, *value);
  return value.has_value();
}

}  // namespace

StringId GetTitleLabelString(MyCostumeType costumeType) {
  constexpr StringId kDelivery{940538}, kStance{940539};
  constexpr std::pair<MyCostumeType, StringId> kTitles[] = {
      {COLOR, {940529}},      {POSITION_SIDE, {940537}}, {FACE, {940547}},        {HAIR, {940548}},
      {HAIR_COLOR, {940549}}, {BEARD, {940550}},         {HEIGHT, {940552}},      {FORM_ID, {940553}},
      {HELMET, {940554}},     {CAP, {940555}},           {UNDER_SHIRT, {940556}}, {UNDER_STYLE, {940557}}};
  // This title depends on the player's role, so it can't be in the fixed list above.
  if (costumeType == FORM) return myPlayer().isPitcher() ? kDelivery : kStance;
  const auto* title = FindIf(kTitles, [&](const auto& each) { return each.first == costumeType; });
  return title ? title->second : StringId{-1};
}

Options ConversionData(MyCostumeType costumeType) {
  switch (costumeType) {
    case COLOR:
      return {MyPlayerBasicDataColorTBL::GetStringID()};
    case POSITION_OPTION:
      return {Positions::GetStringID(Positions::kPlaces, myPlayer().position), false};
    case POSITION_SIDE:
      return {Positions::GetStringID(Positions::kHands, kHandsOfAll)};
    case FORM:
      return {Forms::GetStringID(myPlayer().position)};
    case BEARD:
      return {Parts::GetStringID(PartOf(BEARD), Look(FACE)), false};
    case HEIGHT:
      return {Bodies::GetHeightStringID(), false};
    case FORM_ID:
      return {Bodies::GetFormStringID(Look(HEIGHT)), false};
    default:
      break;
  }
  if (IsPart(costumeType)) return {Parts::GetStringID(PartOf(costumeType))};
  if (IsTeamPart(costumeType)) return {TeamParts::GetStringID(TeamPartOf(costumeType))};
  return {};
}

// The main position, beard, height and build get a fixed index here, have no "random" entry in
// ConversionData, and are shown by name in GetApplyString. Keep the three functions in step, or a
// box would say "random" for a fixed option.
int RandomIndex(MyCostumeType costumeType) {
  switch (costumeType) {
    case POSITION_OPTION:
    case BEARD:
      return 0;
    case HEIGHT:
      return kMiddleHeight;
    case FORM_ID:
      return kMiddleBuild;
    case FORM:
      return DrawBelow(Forms::GetDataCount(myPlayer().position, myPlayer().pitcherType, myPlayer().batterType));
    default:
      break;
  }
  // Types without a list get -1 here, while a list that happens to be empty gives 0 through
  // DrawBelow.
  bool hasList = costumeType == COLOR || costumeType == POSITION_SIDE || IsPart(costumeType) || IsTeamPart(costumeType);
  return hasList ? DrawBelow(Count(ConversionData(costumeType).names)) : -1;
}

bool FindData(MyCostumeType costumeType, int index) {
  if (Take(costumeType, index)) return true;
  Log::Error("type {0} data is Null ref : position {1} index {2}", NameOf(costumeType), myPlayer().position, index);
  return false;
}

StringId GetApplyString(MyCostumeType costumeType, int index) {
  // The index is ignored for the main position: the name comes from the option that the player
  // holds, so that option must be stored before this call.
  if (costumeType == POSITION_OPTION)
    return Positions::GetChoiceStringID(Positions::kPlaces, myPlayer().position, myPlayer().positionOptionFromMyTBL);
  if (costumeType != BEARD && costumeType != HEIGHT && costumeType != FORM_ID) return {-1};
  std::vector<StringId> names = ConversionData(costumeType).names;
  // An index outside the list gives -1, which the box shows as "random".
  return HasIndex(names, index) ? names[index] : StringId{-1};
}

}  // namespace MyPlayer::MyPlayerConvertUtility
