#include "social/missions/collection/CollectionUI.h"

#include "app/frame/Config.h"
#include "app/helpers/GameObjectPool.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "social/missions/collection/CollectionItems.h"
#include "social/missions/collection/GroupLook.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/CollectionUI", CollectionUI)

void CollectionUI::Describe(Fields& f) {
  FIELDS(groupScroll, themaScroll, groupTemplate, themaTemplate, toggle_league, toggle_EL, toggle_WL, label_GroupName,
         label_GroupCards, pb_GroupCards, sprite_GroupColor, groupLogos);
  METHOD(OnEL);
  METHOD(OnWL);
}

void CollectionUI::Init() {
  UIUtil::SetActive(toggle_league, Config::isQSL());
  groupPool = GameObjectPool::MakeComponent(object(), groupTemplate, 12, 4);
  themaPool = GameObjectPool::MakeComponent(object(), themaTemplate, 6, 4);
}

void CollectionUI::Apply(std::vector<CollectionGroup> newGroups) {
  groups = std::move(newGroups);
  groupPool->Remove(groupScroll->content());
  for (const CollectionGroup& group : groups) {
    auto item = groupPool->AddChild(groupScroll->content())->Get<CollectionGroupItem>();
    item->Apply(group, {this, &CollectionUI::OnSelectGroup});
  }
  bool isListed = std::ranges::any_of(groups, [&](auto& it) { return it.front()->basicData->Group == chosenGroup; });
  if (!isListed) groupScroll->ResetPosition();
  if (!isListed && !groups.empty()) chosenGroup = groups.front().front()->basicData->Group;
  OnSelectGroup(chosenGroup);
}

void CollectionUI::OnSelectGroup(int groupNo) {
  chosenGroup = groupNo;
  for (const auto& item : groupScroll->content()->GetAllInChildren<CollectionGroupItem>()) item->Select(groupNo);
  themaPool->Remove(themaScroll->content());
  const CollectionGroup* group = FindIf(groups, [&](auto& it) { return it.front()->basicData->Group == groupNo; });
  if (!group) return;
  ShowGroup(*group);
  for (const CollectionData* theme : *group)
    themaPool->AddChild(themaScroll->content())->Get<CollectionThemaItem>()->Apply(*theme, SelectThemaAction);
  themaScroll->ResetPosition();
}

void CollectionUI::ShowGroup(const CollectionGroup& group) {
  GroupLook look = GroupLook::Of(chosenGroup);
  UIUtil::SetLabel(label_GroupName, look.name);
  UIUtil::SetColor(sprite_GroupColor, look.color);
  for (const Ref<Picture>& logo : groupLogos) UIUtil::SetTexture(logo, look.logo);
  int collected = 0, cards = 0;
  for (const CollectionData* theme : group) {
    collected += theme->HaveCardCount2Collection();
    cards += Count(theme->GetCardInfo());
  }
  UIUtil::SetLabel(label_GroupCards, Format("{0} / {1}", collected, cards));
  UIUtil::SetProgressBar(pb_GroupCards, float(collected) / float(std::max(cards, 1)));
  // A single theme takes the whole width.
  themaScroll->content()->Get<Grid>()->lanes = std::min(Count(group), 2);
}

void CollectionUI::Switch(const Ref<Toggle>& league, const Ref<Toggle>& other, Collection::LeagueOption option) {
  // At least one of the two leagues stays on.
  league->value() || other->value() ? filterAction(option) : league->SetQuietly(true);
}
