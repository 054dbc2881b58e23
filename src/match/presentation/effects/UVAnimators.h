#pragma once

// Components that move a texture over its surface.

class Material;

/// Plays an animation whose frames lie in rows on the texture.
class TileUVAnimator : public Component {
 public:
  void Describe(Fields& f) override { FIELD(m_TileX), FIELD(m_TileY), FIELD(m_FPS); }

  int m_TileX = 1, m_TileY = 1, m_FPS = 1;

 protected:
  void OnStart() override;
  void OnUpdate() override;

 private:
  double startTime = 0;
};

GAME_ENUM(SCROLL_STATE, int, eSS_WAIT, eSS_PLAY)

/// Scrolls through pictures that lie one above the other on the texture, and stops at each for a while.
class ScrollUVAnimator : public Component {
 public:
  void Describe(Fields& f) override { FIELD(m_VerticalCount), FIELD(m_fWaitTIme), FIELD(m_fScrollTime); }

  int m_VerticalCount = 1;
  float m_fWaitTIme = 1, m_fScrollTime = 1;

 protected:
  void OnStart() override;
  void OnUpdate() override;

 private:
  void SetScrollState(SCROLL_STATE sState);

  SCROLL_STATE m_ScrollState = SCROLL_STATE::eSS_WAIT;
  float m_Timer = 0;
  int m_CurrIndex = 0;
};

/// Moves a texture sideways, at the same speed however fast the match runs. A paused match stops it.
class UVanimator : public Component {
 public:
  void Describe(Fields& f) override { FIELD(m_ScrollSpeed); }

  /// In widths of the texture a second.
  float m_ScrollSpeed = 1;

 protected:
  void OnLateUpdate() override;
};

/// Scrolls the texture of its object's `Picture`.
class ScrollingUV : public Component {
 public:
  void Describe(Fields& f) override { FIELD(uvAnimationRate), FIELD(OffSet), FIELD(Tiling); }

  Vec2 uvAnimationRate{1, 0}, OffSet{0}, Tiling{1};

 protected:
  void OnCreate() override { Show(OffSet); }
  void OnDisable() override { Show(OffSet); }
  void OnLateUpdate() override { Show(uvOffset + uvAnimationRate * Time::delta); }

 private:
  void Show(Vec2 offset);

  Vec2 uvOffset{0};
};
