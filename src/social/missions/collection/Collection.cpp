#include "social/missions/collection/Collection.h"

#include "cards/collection/CollectionManager.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "social/missions/MissionRefusals.h"
#include "social/missions/collection/CollectionDetailBoxUI.h"
#include "social/missions/collection/CollectionMessages.h"
#include "social/missions/collection/CollectionUI.h"
#include "social/missions/scene/MissionScene.h"
#include "social/missions/scene/MissionSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

namespace GProtocol = Net::GProtocol;

void Collection::Enter() {
  constexpr StringId kMissions{951000}, kCollectionBook{953000};
  MissionSubScene::Enter();
  CollectionManager::Inst().CheckingCardLineup();
  MainBottomUI::Active();
  MainTopUI::Active(true, kMissions, kCollectionBook);
  ui = sceneUI()->ActiveUI(sceneType).As<CollectionUI>();
  ui->filterAction = {this, &Collection::FilterAction};
  ui->SelectThemaAction = [](const CollectionData& theme) {
    CollectionDetailBoxUI::Open(theme, [](int id) { GProtocol::OnSend_R_COLLECTION_REWARD(id); });
  };
  Apply();
}

void Collection::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void Collection::Apply() {
  ui->Apply(Order(CollectionManager::Inst().GetMyCollectionIDList2Group(), FilterType, UserBase::Inst().TeamNo()));
}

void Collection::Refresh() {
  Apply();
  CollectionDetailBoxUI::Refresh();
}

void Collection::FilterAction(LeagueOption type) {
  FilterType ^= ToInt(type);
  Apply();
}

std::vector<CollectionGroup> Collection::Order(std::vector<CollectionGroup> groups, int leagues, int teamNo) {
  constexpr int kLastClub = 30;
  std::erase_if(groups, [&](const auto& group) { return (group.front()->basicData->league & ~leagues) != 0; });
  std::ranges::stable_sort(groups, {}, [&](const CollectionGroup& group) {
    int no = group.front()->basicData->Group;
    return no > kLastClub ? 0 : no == teamNo ? 1 : 2;
  });
  return groups;
}

SCENE_ANSWER(MissionScene, A_COLLECTION_REWARD) {
  using enum Net::GProtocol::CollectionRefusal;
  constexpr StringId kNotComplete{953003}, kReceivedBefore{953009};
  constexpr StringId kSentByMail{953002};
  Net::Result result = GProtocol::OnRecv_A_COLLECTION_REWARD(in);
  if (!result.isOK())
    return Net::RefuseInBox(result, {{NotComplete, kNotComplete}, {ReceivedBefore, kReceivedBefore}}, kMissionReward);
  Manage::Utility::CheckNoticeMark_Collection();
  if (auto book = scene->Shown<Collection>()) book->Refresh();
  MessageBoxUI::Open({.title = kMissionReward, .msg = kSentByMail});
}
