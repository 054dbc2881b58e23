/*
 * Controls the growth tab: which list is visible, what the buttons do and what must hold before a
 * request goes out. Two flags drive it: `isAbility` selects the player's own stats rather than his
 * pitches or positions, and `isClickAddBtn` puts the usable items in place of that list. ShowTab
 * and Refresh fill a list and call ShowItems, which sets what is visible and ends in SetButtons.
 * The click handlers check points, stock or pitch rules, ask the user, and only then run the
 * owner's callbacks.
 */
#include "crafting/myplayer/growth/MyPlayerGrowUpStatGroupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/myplayer/GrowthStep.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/myplayer/MyPlayerGrowPlayerStatUI.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/PlayerPositionRankUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowAddUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowPositionBoxUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowSubStatUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

COMPONENT(MyPlayerGrowUpStatGroupUI)

using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kGrowth{940566}, kChooseItemFirst{940653}, kFullyGrown{940658};

std::vector<Ptr<ItemData>> UsableItems(const MyPlayerBase& player, bool isPoint) {
  using enum ITEM_EFFECT_CATEGORY;
  // Without `isPoint`, the kind of lesson follows the player: pitches for a pitcher, positions for
  // a fielder.
  ITEM_EFFECT_CATEGORY kind = isPoint ? PlayPoint : player.playerBase->isPitcher() ? AddPitchItem : ChangePositionItem;
  auto items = ItemManager::Inst().GatherItemByEffCategory(kind);
  if (kind == AddPitchItem) {
    // Only pitch lessons are narrowed down, to those that match the player's form. Items for
    // points and for positions are all listed.
    std::erase_if(items, [&](const Ptr<ItemData>& item) {
      return !MyplayerAddItemTBL::IsEqualToItemStyle(item->nItemID, player.convertPlayerForm());
    });
  }
  return items;
}

}  // namespace

void MyPlayerGrowUpStatGroupUI::Describe(Fields& f) {
  FIELDS(toggle_Menu, label_SubStat, label_AddBtn, label_Head, label_HeadPoint, go_Head, go_BatterPosRoot,
         playerPositionRankUI, btn_Ok, btn_AddOk, playerStatUI, growSubStat, addUI);
  METHOD(OnClick_PlayerStat);
  METHOD(OnClick_SubStat);
  METHOD(OnClick_OK);
  METHOD(OnClick_Add);
  METHOD(OnClick_AddOK);
}

void MyPlayerGrowUpStatGroupUI::Init() {
  // The parts need this before their first Apply; in the position and item lists it sets the
  // function that fills the rows.
  playerStatUI->Init();
  growSubStat->Init();
  addUI->Init();
  // All three lists report here, so the buttons follow every change of selection.
  playerStatUI->onclickSelect = {this, &MyPlayerGrowUpStatGroupUI::SetButtons};
  growSubStat->onClick_Pos = {this, &MyPlayerGrowUpStatGroupUI::SetButtons};
  addUI->onClickSelect = {this, &MyPlayerGrowUpStatGroupUI::SetButtons};
}

bool MyPlayerGrowUpStatGroupUI::isPitcher() const { return myPlayerBase->playerBase->isPitcher(); }

void MyPlayerGrowUpStatGroupUI::Apply(const MyPlayerBase& card) {
  constexpr StringId kPitches{940626}, kPositions{940522};
  // Only the address is kept, so the caller must keep the card alive until it passes another one.
  myPlayerBase = &card;
  UIUtil::SetLabel(label_SubStat, isPitcher() ? kPitches : kPositions);
  ShowTab(true);
}

void MyPlayerGrowUpStatGroupUI::Refresh(const MyPlayerBase& card) {
  myPlayerBase = &card;
  // Calls Refresh on the visible kind of list and not Apply, so a fielder's selected position is
  // still selected after an answer.
  if (isAbility) {
    playerStatUI->Refresh(GrowthStep::OfPlayer(card));
  } else if (isPitcher()) {
    playerStatUI->Refresh(GrowthStep::OfPitches(card));
  } else {
    growSubStat->Refresh(*card.playerBase);
  }
  // Also closes the item list, so stack sizes from before the answer do not stay on the screen.
  ShowItems(false);
}

void MyPlayerGrowUpStatGroupUI::ShowTab(bool isAbilityTab) {
  isAbility = isAbilityTab;
  // Toggle 0 is on for the player's own stats; the other one is on for pitches or positions.
  for (int i = 0; i < Count(toggle_Menu); ++i) toggle_Menu[i]->SetQuietly(isAbility == (i == 0));
  if (isAbility || isPitcher()) {
    playerStatUI->Apply(isAbility ? GrowthStep::OfPlayer(*myPlayerBase) : GrowthStep::OfPitches(*myPlayerBase));
  } else {
    growSubStat->Apply(*myPlayerBase->playerBase);
  }
  ShowItems(false);
}

void MyPlayerGrowUpStatGroupUI::ShowItems(bool isListing) {
  constexpr StringId kGetPoints{940614}, kLearnPitch{940615}, kLearnPosition{940616}, kBackToGrowth{940649};
  constexpr StringId kAbility{940540}, kPoints{940541}, kPosition{940609}, kLessons{940630};
  isClickAddBtn = isListing;
  // A pitcher's stats and pitches share playerStatUI. Only a fielder's second tab uses
  // growSubStat.
  bool showsStats = isAbility || isPitcher();
  playerStatUI->SetActive(!isListing && showsStats);
  growSubStat->SetActive(!isListing && !showsStats);
  UIUtil::SetActive(go_BatterPosRoot, !isListing && !showsStats);
  playerPositionRankUI->Apply(myPlayerBase->playerBase);
  addUI->SetActive(isListing);
  // The items are gathered anew at each opening, which also clears earlier choices.
  if (isListing) addUI->Apply(isAbility, isPitcher(), UsableItems(*myPlayerBase, isAbility));
  UIUtil::SetActive(go_Head, !isListing);
  UIUtil::SetLabel(label_Head, showsStats ? kAbility : kPosition);
  UIUtil::SetLabel(label_HeadPoint, showsStats ? kPoints : kLessons);
  UIUtil::SetLabel(label_AddBtn, isListing     ? kBackToGrowth
                                 : isAbility   ? kGetPoints
                                 : isPitcher() ? kLearnPitch
                                               : kLearnPosition);
  // Has to come last, as it reads `isClickAddBtn` and the choices in the lists set up above.
  SetButtons();
}

void MyPlayerGrowUpStatGroupUI::SetButtons() {
  constexpr StringId kUse{940618}, kLearn{940619};
  // Asks the list that belongs to the current tab, since the other one may still hold an old
  // selection.
  bool hasChoice = isAbility || isPitcher() ? playerStatUI->selected() != nullptr : growSubStat->selected() != nullptr;
  btn_Ok->object().SetActive(!isClickAddBtn);
  btn_Ok->SetEnabled(hasChoice);
  btn_AddOk->object().SetActive(isClickAddBtn);
  // The items either give play points, or are lessons that teach a pitch or a position. For play points, a tap without
  // a choice reminds the user to choose some; for lessons, the button stays disabled until one is chosen.
  btn_AddOk->SetEnabled(isClickAddBtn && (isAbility ? addUI->hasItems() : !addUI->GetChoiceItemDatas().empty()));
  UIUtil::SetLabel(Ref<Object>(btn_AddOk->object()), "Label_Name", isAbility ? kUse : kLearn);
}

void MyPlayerGrowUpStatGroupUI::Ask(const Text& question, Callback<> onOk) {
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kGrowth, .msg = question}, {this, onOk});
}

void MyPlayerGrowUpStatGroupUI::OnClick_OK() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (isAbility || isPitcher()) {
    if (const GrowthStep* step = playerStatUI->selected()) GrowStat(*step);
  } else if (const PositionStep* step = growSubStat->selected()) {
    RaisePosition(*step);
  }
}

void MyPlayerGrowUpStatGroupUI::GrowStat(const GrowthStep& step) {
  constexpr StringId kAskToGrow{940632}, kTooFewPoints{940648};
  // Must come before the comparison with his points: a needPoint of 0 would pass that test and
  // lead to a question about growth that is not possible.
  if (step.needPoint < 1) return MessageUI::Active(kFullyGrown);
  if (step.needPoint > myPlayerBase->playPoint) return MessageUI::Active(kTooFewPoints);
  // The step is captured by value, because the list that it came from may be refilled before the
  // user answers.
  Ask(kAskToGrow, {this, [this, step] { onclickOk(step); }});
}

void MyPlayerGrowUpStatGroupUI::RaisePosition(const PositionStep& step) {
  constexpr StringId kHighestGrade{940640};
  constexpr int kTooFewLessons = 940639;
  if (step.nextRank.empty()) {
    MessageBoxUI::Open({.notiType = NotiType::Alert, .title = kGrowth, .msg = kHighestGrade});
    return;
  }
  Ptr<ItemData> owned = ItemManager::Inst().GetItemByItemID(step.itemId);
  // The whole number must be in stock: with 3 lessons owned and 4 needed, the box does not open
  // and the message names the item instead. Owning none at all ends the same way.
  if (owned && owned->nStackCount >= step.itemCount) {
    MyPlayerGrowPositionBoxUI::Open(
        step, {this, [this, lessons = ItemDatas{owned, step.itemCount}, position = step.position] {
                 onclickAddOk_Position(lessons, ToInt(position));
               }});
  } else if (const ItemTBLData* item = Manage::Utility::GetItemData(step.itemId)) {
    MessageUI::Active(GetStringFormat(kTooFewLessons, item->GetItemName()));
  }
}

void MyPlayerGrowUpStatGroupUI::OnClick_AddOK() {
  constexpr StringId kAskToUse{940634}, kAskToLearnPosition{940636};
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::vector<ItemDatas> chosen = addUI->GetChoiceItemDatas();
  if (chosen.empty()) return MessageUI::Active(kChooseItemFirst);
  if (isAbility) return Ask(kAskToUse, {this, [this, chosen] { onclickAddOk(chosen); }});
  // MyPlayerGrowAddUI clears the other stacks when a lesson is chosen, so the first entry is the
  // only one.
  const ItemDatas& lesson = chosen.front();
  if (isPitcher()) return AskToLearnPitch(lesson);
  const MyplayerAddItemData* taught = MyplayerAddItemTBL::GetItemData(lesson.itemData->nItemID);
  // The capture copies the lesson itself, although `lesson` is a reference. It has to, as `chosen`
  // is gone by the time the user answers.
  if (taught) Ask(kAskToLearnPosition, {this, [=, this] { onclickAddOk_Position(lesson, taught->useType); }});
}

// The checks run from final to mild: an unknown item, a pitch that he already has and a pitch that
// does not suit his form each end the attempt, while a pitch that would be replaced only adds a
// question.
void MyPlayerGrowUpStatGroupUI::AskToLearnPitch(const ItemDatas& lesson) {
  constexpr StringId kAskToLearn{940635};
  constexpr int kNotWithHisForm = 940633, kTakesThePlace = 940643, kHasIt = 940644;
  const MyplayerAddItemData* taught = MyplayerAddItemTBL::GetItemData(lesson.itemData->nItemID);
  if (!taught) return Log::Error("additemData is NULL!! id is {0}", lesson.itemData->nItemID);
  int type = taught->useType;
  // The name under which he has this pitch type now, taken before anything is sent. It serves both
  // the message that he has it and the question about replacing it.
  std::string present = myPlayerBase->GetPitchString(type);
  if (myPlayerBase->IsExistPitchType(type)) return MessageUI::Active(GetStringFormat(kHasIt, present));

  // The same pitch can have a different name for left-handed and right-handed throwers.
  bool isLeft = myPlayerBase->playerBase->isLeftThrowHand();
  std::string pitch = Manage::Utility::GetPitchTypeString(isLeft ? taught->pitchStringLeft : taught->pitchStringRight);
  if (!myPlayerBase->IsEnableAddPitch(type)) {
    Text form =
        MyPlayerPositionFormDataTBL::GetChoiceStringID(myPlayerBase->position, myPlayerBase->playerFormSubSection);
    MessageBoxUI::Open(
        {.notiType = NotiType::Alert, .title = kGrowth, .msg = GetStringFormat(kNotWithHisForm, form.str(), pitch)});
    return;
  }
  // The last question is wrapped in a callback so that it can run at once or as the follow-up to
  // another one. If the new pitch takes the place of a present one, the user has to agree twice
  // before the request goes out.
  Callback<> ask{this, [=, this] { Ask(kAskToLearn, {this, [=, this] { onclickAddOk_Position(lesson, type); }}); }};
  myPlayerBase->IsExistPitchData(type) ? Ask(GetStringFormat(kTakesThePlace, pitch, present), ask) : ask();
}
