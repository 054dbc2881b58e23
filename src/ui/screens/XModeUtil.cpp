/*
 * Finds the current screen's pixel size in a table of known screens with cut-outs, and turns the
 * entry found into the figures that shrink a layout to its inner rectangle. The lookup and
 * `AddXmodeInfo` share one table, which is built on first use. An added size is found from the
 * next lookup on.
 */
#include "ui/screens/XModeUtil.h"

#include "engine/ui/Screen.h"

// The rate is at least 1 when the inner rectangle is no higher than the screen. For heights of
// 1125 and 1062 it is 1.059, so `GetAdjustedHeight(720)` gives 763.
XModeInfo::XModeInfo(Rect orgRect, Rect newRect, Vec2 offset)
    : orgRect(orgRect), newRect(newRect), offset(offset), heightInvRate(orgRect.size().y / newRect.size().y) {}

// Both pairs are sorted before they are compared, so a screen of 1125 x 2436 matches the entry
// 2436 x 1125.
bool XModeInfo::IsEqualScreenSize(int width, int height) const {
  int ownWidth = TruncToInt(orgRect.size().x), ownHeight = TruncToInt(orgRect.size().y);
  return std::minmax(width, height) == std::minmax(ownWidth, ownHeight);
}

int XModeInfo::GetAdjustedHeight(int manualHeight) const {
  return RoundToInt(heightInvRate * static_cast<float>(manualHeight));
}

void XModeInfo::GetAdjustedAspect(Rect& rect, Vec2& size, float& y0, float& y1) const {
  rect = {newRect.min / orgRect.size(), newRect.max / orgRect.size()};
  size = newRect.size();
  float rate = size.y / orgRect.size().y;
  y0 *= rate;
  y1 *= rate;
}

// `side % 2` picks the axis: sides 0 and 2 move along x, sides 1 and 3 along y.
void XModeInfo::GetAdjustedOffset(std::array<Vec3, 4>& sides) const {
  for (int side = 0; side < 4; ++side) sides[side][side % 2] += offset[side % 2];
}

namespace XModeUtil {
namespace {

XModeInfo Mode(Vec2 screen, Vec2 inner, float lift) {
  constexpr Vec2 corner{62, 132};
  return {{Vec2(0), screen}, {corner, corner + inner}, {0, lift}};
}

// A deque does not move its elements when it grows at the end, so a pointer from `GetXModeInfo`
// still holds after later additions.
std::deque<XModeInfo>& infos() {
  // Some screens are listed twice, because their size is not always reported the same to the pixel.
  static std::deque<XModeInfo> modes{
      Mode({2436, 1125}, {2172, 1062}, 14), Mode({1792, 827}, {1598, 781}, 14),   Mode({1792, 828}, {1598, 781}, 14),
      Mode({2688, 1242}, {2396, 1172}, 14), Mode({2689, 1242}, {2396, 1172}, 14), Mode({2388, 1668}, {2334, 1628}, 8),
      Mode({2732, 2048}, {2684, 2008}, 8),  Mode({2532, 1170}, {2200, 1110}, 14), Mode({2533, 1170}, {2200, 1110}, 14),
      Mode({2780, 1284}, {2492, 1221}, 14), Mode({2778, 1284}, {2492, 1221}, 14), Mode({2338, 1080}, {2076, 1020}, 14)};
  return modes;
}

}  // namespace

const XModeInfo* GetXModeInfo(bool isXMode) {
  if (!isXMode) return nullptr;
  glm::ivec2 screen = Screen::pixelSize();
  return FindIf(infos(), [&](const XModeInfo& info) { return info.IsEqualScreenSize(screen.x, screen.y); });
}

void AddXmodeInfo(Rect orgRect, Rect newRect, Vec2 offset) {
  if (FindIf(infos(), [&](const XModeInfo& info) { return info.orgRect.size() == orgRect.size(); })) return;
  infos().emplace_back(orgRect, newRect, offset);
}

}  // namespace XModeUtil
