#include "ui/controls/Confetti.h"

#include <random>

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Tween.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Confetti)

void Confetti::Describe(Fields& f) { FIELDS(piece, count, area, colors); }

void Confetti::OnStart() {
  // An effect must not use the game's own random numbers, or a match with the same seed would take another course.
  std::minstd_rand chance;
  auto between = [&](float low, float high) { return std::uniform_real_distribution(low, high)(chance); };
  for (int i = 0; i < count; ++i) {
    Ref<Object> copy = UIUtil::GetFromTemplate(object(), piece);
    UIUtil::SetColor(copy->Get<Sprite>(), At(colors, i % std::max(Count(colors), 1)));
    Ref<TweenPosition> fall = copy->Get<TweenPosition>();
    fall->from = {between(-0.5f, 0.5f) * area.x, between(0.5f, 0.9f) * area.y, 0};
    fall->to = {fall->from.x + between(-80, 80), -0.5f * area.y, 0};
    fall->duration = between(2.5f, 6.5f);
    copy->Get<TweenRotation>()->duration = between(0.7f, 2.2f);
    copy->SetActive(true);
    fall->Restart();
  }
}
