#include "cards/detail/CardFaces.h"

#include "app/frame/AppResc.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "ui/core/UIUtil.h"

void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot) {
  auto show = [&](const Ref<CardUI>& face) {
    UIUtil::SetActive(face, static_cast<bool>(card));
    if (face && card) face->Apply(card);
  };
  show(UIUtil::GetFromTemplate(frontRoot, AppResc::frontCardItem()));
  show(UIUtil::GetFromTemplate(backRoot, AppResc::backCardItem()));
}
