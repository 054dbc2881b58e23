#pragma once

#include "ui/lists/PagedStrip.h"

class Sprite;
struct CommonMainBannerData;

/// The rotating banners of the lobby, with a dot for each: `<Use template="MainMenu/BannerUI"/>`.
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
