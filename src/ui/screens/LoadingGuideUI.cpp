#include "ui/screens/LoadingGuideUI.h"

#include "app/tables/common/CommonAppImageTBL.h"
#include "engine/draw/Texture.h"
#include "engine/services/Resources.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/LoadingGuideUI", LoadingGuideUI)

void LoadingGuideUI::Describe(Fields& f) {
  PagedStrip::Describe(f);
  METHOD(OnClickPrev);
  METHOD(OnClickNext);
}

void LoadingGuideUI::OnEnable() {
  if (std::exchange(isInit, true)) return;
  for (const CommonAppImageData& row : CommonAppImageTBL::Rows()) {
    Ref<Object> page = AddPage(row.second);
    UIUtil::SetTexture(page->GetInChildren<Picture>(), Resources::Load<Texture>("Texture/Loading/" + row.imageName));
    UIUtil::SetLabel(page->GetInChildren<Label>(), StringId{row.stringID});
  }
  StartPaging();
}
