/*
 * Animates surfaces by changing the scale or offset of their texture. One component jumps between
 * the cells of a grid, one rests at pictures stacked in a column, and two slide steadily. The
 * first three fetch the renderer's own material on each use and leave the texture alone if there
 * is none; the last writes to a `Picture` instead.
 */
#include "match/presentation/effects/UVAnimators.h"

#include "engine/draw/MeshRenderer.h"
#include "engine/ui/Picture.h"

COMPONENT(TileUVAnimator)
COMPONENT(ScrollUVAnimator)
COMPONENT(UVanimator)
COMPONENT(ScrollingUV)

namespace {

constexpr std::string_view kTexture = Material::kMainTexture;

/// Looked up each time, since a stadium may get new materials.
Ptr<Material> MaterialOf(const Object& object) {
  Ref<MeshRenderer> renderer = object.Get<MeshRenderer>();
  return renderer ? renderer->OwnMaterial() : nullptr;
}

}  // namespace

void TileUVAnimator::OnStart() {
  Ptr<Material> material = MaterialOf(object());
  // A count of 0 would divide by zero below and in `OnUpdate`, so the component switches itself
  // off.
  if (!material || m_TileX < 1 || m_TileY < 1) return SetEnabled(false);
  startTime = Time::game;
  material->SetTextureScale(kTexture,
                            {m_TileX == 1 ? material->GetTextureScale(kTexture).x : 1.f / m_TileX, 1.f / m_TileY});
}

void TileUVAnimator::OnUpdate() {
  Ptr<Material> material = MaterialOf(object());
  if (!material) return;
  // On a 4 by 2 grid at 8 frames a second, 1.7 seconds give 13 % 8 = 5: column 1, row 1, offset
  // (0.25, 0.5).
  int frame = TruncToInt((Time::game - startTime) * m_FPS) % (m_TileX * m_TileY);
  float column = frame % m_TileX, row = frame / m_TileX;
  material->SetTextureOffset(kTexture, {m_TileX == 1 ? 1 : column / m_TileX, 1 - row / m_TileY});
}

void ScrollUVAnimator::OnStart() {
  Ptr<Material> material = MaterialOf(object());
  if (!material || m_VerticalCount < 1) return SetEnabled(false);
  material->SetTextureScale(kTexture, {1, 1.f / m_VerticalCount});
}

void ScrollUVAnimator::OnUpdate() {
  m_Timer += Time::delta;
  if (m_ScrollState == SCROLL_STATE::eSS_WAIT && m_Timer > m_fWaitTIme) {
    SetScrollState(SCROLL_STATE::eSS_PLAY);
    m_CurrIndex = (m_CurrIndex + 1) % m_VerticalCount;
  }
  // A wait that has just ended passes this test, so its scroll begins in the same update.
  if (m_ScrollState == SCROLL_STATE::eSS_WAIT) return;
  if (Ptr<Material> material = MaterialOf(object())) {
    // The index moved on when the scroll began, and the scroll runs from it to the next whole
    // number, where the following one starts. Halfway from index 1 of 4, 1.5 is gone and the
    // offset is 0.625.
    float gone = m_CurrIndex + InverseLerp(0, m_fScrollTime, m_Timer);
    material->SetTextureOffset(kTexture, {1, 1 - gone / m_VerticalCount});
  }
  if (m_Timer > m_fScrollTime) SetScrollState(SCROLL_STATE::eSS_WAIT);
}

void ScrollUVAnimator::SetScrollState(SCROLL_STATE sState) {
  m_ScrollState = sState;
  m_Timer = 0;
}

void UVanimator::OnLateUpdate() {
  // A scale of 0 would also be the divisor below.
  Ptr<Material> material = Time::scale > 0 ? MaterialOf(object()) : nullptr;
  if (!material) return;
  Vec2 offset = material->GetTextureOffset(kTexture);
  // Dividing takes the match speed out again: at scale 2, a delta of 0.04 counts as 0.02 seconds.
  // `fract` keeps the offset from growing without limit.
  material->SetTextureOffset(kTexture, {glm::fract(offset.x + Time::delta / Time::scale * m_ScrollSpeed), offset.y});
}

void ScrollingUV::Show(Vec2 offset) {
  uvOffset = offset;
  if (Ref<Picture> picture = object().Get<Picture>()) {
    picture->scroll = uvOffset;
    picture->tiling = Tiling;
  }
}
