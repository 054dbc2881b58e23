#pragma once

#include "ui/lists/PagedStrip.h"

class Sprite;
struct CommonMainBannerData;

/// Banners that take turns, as on the main menu, with a dot for each: `<Use template="MainMenu/BannerUI"/>`.
class BannerUI : public PagedStrip {
 public:
  void Describe(Fields& f) override;
  void Initialize(int type, Callback<const CommonMainBannerData*> clickAction);

 private:
  void OnPage() override;

  Ref<Object> mGridIcon;
  Ref<Sprite> dotTemplate;
  std::vector<Ref<Sprite>> m_bannerPageIconList;
};
