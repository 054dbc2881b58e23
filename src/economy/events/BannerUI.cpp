#include "economy/events/BannerUI.h"

#include "app/frame/Config.h"
#include "app/tables/common/CommonMainBannerTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TouchArea.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MainMenu/BannerUI", BannerUI)

void BannerUI::Describe(Fields& f) {
  PagedStrip::Describe(f);
  FIELDS(mGridIcon, dotTemplate);
}

void BannerUI::Initialize(int type, Callback<const CommonMainBannerData*> clickAction) {
  if (pageCount() > 0) return;
  for (const CommonMainBannerData* row : CommonMainBannerTBL::GetDataList(type, GameSetting::Language)) {
    Ref<Object> banner = AddPage(float(row->aliveTime));
    AppAtlas::Utility::SetMainBanner(banner->Get<Sprite>(), row->imageName);
    banner->Get<TouchArea>()->onClick.Add(
        [clickAction, kept = CommonMainBannerTBL::Keep(row)] { clickAction(kept.get()); });
    m_bannerPageIconList.push_back(Instantiate(dotTemplate, mGridIcon));
    UIUtil::SetActive(m_bannerPageIconList.back(), true);
  }
  StartPaging();
}

void BannerUI::OnPage() {
  struct Colors {
    UIColor selected, plain;
  };
  const Colors colors = Config::isRJV()    ? Colors{{27, 166, 254}, CustomColor::Color_09}
                        : Config::isDHUZ() ? Colors{CustomColor::Color_07, {255, 255, 255, 102}}
                                           : Colors{{255, 160, 0}, CustomColor::Color_09};
  for (int page = 0; page < Count(m_bannerPageIconList); ++page)
    m_bannerPageIconList[page]->color = page == index() ? colors.selected : colors.plain;
}
