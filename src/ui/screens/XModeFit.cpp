#include "ui/screens/XModeFit.h"

#include "engine/ui/Screen.h"
#include "ui/screens/XModeUtil.h"

COMPONENT(XModeFit)

void XModeFit::Describe(Fields& f) { FIELD(isXMode); }

void XModeFit::OnLateUpdate() {
  const XModeInfo* mode = XModeUtil::GetXModeInfo(isXMode);
  bool wasFitted = std::exchange(fitted_, mode != nullptr);
  if (!mode) {
    if (!wasFitted) return;
    object().box.wish = {};
    return object().ResetTransform();
  }
  constexpr float designHeight = Screen::designSize.y;
  float scale = designHeight / static_cast<float>(mode->GetAdjustedHeight(TruncToInt(designHeight)));
  Rect viewport;
  Vec2 pixels;
  float bottom = -Screen::size().y / 2 / scale, top = -bottom;
  mode->GetAdjustedAspect(viewport, pixels, bottom, top);
  float right = viewport.size().x * Screen::size().x / 2 / scale;
  std::array sides{Vec3(-right, 0, 0), Vec3(0, top, 0), Vec3(right, 0, 0), Vec3(0, bottom, 0)};
  mode->GetAdjustedOffset(sides);

  Rect inner{{sides[0].x, sides[3].y}, {sides[2].x, sides[1].y}};
  object().box.wish = {Extent::Units(inner.size().x), Extent::Units(inner.size().y)};
  object().localPosition = Vec3(inner.center() * scale, 0);
  object().localScale = {scale, scale, 1};
}
