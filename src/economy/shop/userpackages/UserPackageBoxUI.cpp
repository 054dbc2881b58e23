/*
 * Lists the user's packages in a scrolling grid. Open sorts and stores them, then sets the number
 * of rows; the grid asks for each row through onFill, which Init has connected. A click on a row
 * opens the list for its package.
 */
#include "economy/shop/userpackages/UserPackageBoxUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/GoodsTypes.h"
#include "economy/shop/userpackages/UserPackageItemUI.h"
#include "economy/shop/userpackages/UserPackageListUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Shop/UserPackageBoxUI", UserPackageBoxUI)

using UserPackage::UserPackageSetInfo;

namespace {

/// Sorts the packages; those that the user can't buy any more come last.
auto PlaceInBox(const UserPackageSetInfo& package) {
  // Only a personal limit moves a package back. As false sorts before true, a used-up package 3
  // comes after an available package 7.
  bool isPersonal = package.nShopEventType == ToInt(GoodsEventType::PersonalCount);
  return std::pair(isPersonal && package.isLimited(), package.nPackageUID);
}

}  // namespace

void UserPackageBoxUI::Open(std::vector<UserPackageSetInfo> list) {
  auto box = MainUI::ActiveUI<UserPackageBoxUI>(UI::UserPackageBoxUI, "Shop/UserPackageBoxUI");
  if (!box) return;
  std::ranges::stable_sort(list, {}, PlaceInBox);
  // The packages must be stored before the count is set, because filling a row reads them from
  // `userMgr`.
  box->userMgr = std::move(list);
  box->grid_Package->SetCount(Count(box->userMgr));
  box->scroll_Package->ResetPosition();
}

void UserPackageBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(scroll_Package, grid_Package);
}

void UserPackageBoxUI::Init() {
  grid_Package->onFill = {this, [this](Object& row, int, int index) {
                            auto tile = row.Get<UserPackageItemUI>();
                            // The package is chosen by `index`, its place in the sorted list.
                            tile->Apply(At(userMgr, index));
                            tile->onClickPackage = [](const UserPackageSetInfo& package) {
                              AppSound::PlayUISound(UIEffectSound::Ok);
                              UserPackageListUI::Open(package);
                            };
                          }};
}
