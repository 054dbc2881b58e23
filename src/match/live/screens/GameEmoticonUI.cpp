#include "match/live/screens/GameEmoticonUI.h"

#include "app/helpers/InactiveTimer.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/live/VersusEmoticonTBL.h"
#include "match/live/screens/GameEmoticonItem.h"
#include "match/presentation/GameUISetting.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameEmoticonUI)

void GameEmoticonUI::Describe(Fields& f) {
  FIELDS(itemTemplate, group_UnUsed, group_Emoticons, grid_Object, toggle_Button, texture_offence, texture_defence);
  METHOD(OnOpen);
}

void GameEmoticonUI::Init() {
  PlayScreen::Init();
  const auto& emoticons = VersusEmoticonTBL::GetDataList();
  for (int i = grid_Object->childCount(); i < Count(emoticons); ++i) {
    Ref<GameEmoticonItem> item = Instantiate(itemTemplate, grid_Object)->Get<GameEmoticonItem>();
    item->Apply(&emoticons[i]);
    item->onClickItem = {this, &GameEmoticonUI::OnSendEmoticon};
  }
  toggle_Button->SetQuietly(true);
  OnOpen();
  Reset();
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnShowEmoticon, this, &GameEmoticonUI::OnShowEmoticon);
}

bool GameEmoticonUI::IsShownIn(StateType state) const {
  return state == StateType::Hit || Match::IsBetween(state, StateType::Hold, StateType::ControlEnd);
}

void GameEmoticonUI::OnEnter(StateType state) {
  PlayScreen::OnEnter(state);
  if (state == StateType::PitchAndSteal) Reset();
}

void GameEmoticonUI::Reset() {
  for (bool isOffence : {true, false}) UIUtil::SetActive(PlaceOf(isOffence), false);
}

void GameEmoticonUI::OnOpen() {
  isOn = toggle_Button->value();
  UIUtil::SetActive(group_UnUsed, !isOn);
  UIUtil::SetActive(group_Emoticons, isOn);
}

bool GameEmoticonUI::isShowing() const { return PlaceOf(gameMgr().attackTeam->isMyTeam())->object().activeSelf(); }

void GameEmoticonUI::OnSendEmoticon(int emoticonID) {
  if (isOn && !isShowing()) gameMgr().gameInterface.OnSendEmoticon(emoticonID, gameMgr().attackTeam->isMyTeam());
}

void GameEmoticonUI::OnShowEmoticon(int ID, bool bOffence) {
  constexpr float kRealSeconds = 2;
  const EmoticonData* data = isOn ? VersusEmoticonTBL::GetData(ID) : nullptr;
  auto picture = GameUISetting::GetEmoticonTexture(data ? data->spriteName : "");
  if (!picture) return;
  const Ref<Picture>& place = PlaceOf(bOffence);
  UIUtil::SetTexture(place, picture);
  InactiveTimer::SetTime(place->object(), kRealSeconds * Time::scale);
  UIUtil::SetActive(place, true);
}
