/*
 * Fills two roots with the faces of one card and gives both faces the same tap action. A tap
 * exchanges the roots' places among their siblings and plays a short animation. Which face comes
 * first is kept nowhere but in that order.
 */
#include "economy/carddetail/CardFaces.h"

#include "app/assets/AppResc.h"
#include "app/sound/AppSound.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "engine/ui/Tween.h"
#include "ui/screens/UIUtil.h"

namespace {

void SwapPlaces(Object& front, Object& back) {
  // Read first, because moving the front can shift the back and also overwrites the front's own
  // place.
  int place = front.siblingIndex();
  front.SetSiblingIndex(back.siblingIndex());
  back.SetSiblingIndex(place);
}

void TurnOver(Object& frontRoot, Object& backRoot) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SwapPlaces(frontRoot, backRoot);
  for (Object* root : {&frontRoot, &backRoot}) {
    Object& face = root->GetInChildren<CardUI>()->object();
    // Starts at a tenth of the width and grows back to full size, which looks like a card turning.
    face.localScale.x = 0.1f;
    TweenScale::Begin(face, 0.2f, Vec3(1));
  }
}

}  // namespace

void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot) {
  auto show = [&](const Ref<CardUI>& face) {
    UIUtil::SetActive(face, static_cast<bool>(card));
    if (!face || !card) return;
    face->Apply(card);
    face->onClick = [frontRoot, backRoot](int) { TurnOver(*frontRoot, *backRoot); };
  };
  show(UIUtil::GetFromTemplate(frontRoot, AppResc::frontCardItem()));
  show(UIUtil::GetFromTemplate(backRoot, AppResc::backCardItem()));
  // The roots may be reused after a tap has exchanged them, so this puts the front first again.
  if (frontRoot && backRoot && frontRoot->siblingIndex() > backRoot->siblingIndex()) SwapPlaces(*frontRoot, *backRoot);
}
