/*
 * Opens a turntable with one player and offers entries that change his role or his uniform.
 * Choosing a role changes both gear and motion, and the uniform stays as it is.
 */
#include "cards/equipment/TeamUniformTBL.h"
#include "devtools/frame/Inspector.h"
#include "devtools/frame/Tool.h"
#include "devtools/playermodel/Turntable.h"

namespace {

using enum E_PLAYER_POSITION;

/// Shows one player. There is a key for each role, and for some uniforms.
class PlayerModelTestScene : public Component {
 public:
  void Describe(Fields& f) override {
    for (auto [caption, role] : kRoles) f(caption, this, [this, role = role] { Show(role); });
    for (int i = 0; i < Count(kUniforms); ++i) {
      // Takes the rows from the second to the fifth, so the table needs at least five.
      f(kUniforms[i], this, [this, i] { table->viewer->SetUniform(At(TeamUniformTBL::Rows(), i + 1).nTeamID); });
    }
  }

 private:
  static constexpr std::array<std::pair<const char*, E_PLAYER_POSITION>, 4> kRoles{
      {{"Pitcher (Q)", ePP_P}, {"Catcher (W)", ePP_C}, {"Batter (E)", ePP_BATTER}, {"Fielder (R)", ePP_1B}}};
  static constexpr std::array kUniforms{"Uniform (A)", "Uniform (S)", "Uniform (D)", "Uniform (F)"};

  void OnCreate() override {
    table = Turntable::Open(object());
    // The viewer on the turntable already has a role, and showing it again starts the motion that
    // belongs to it.
    Show(table->viewer->currPosition);
    Inspector::Open(object())->Add("model", this);
  }

  void Show(E_PLAYER_POSITION role) {
    PlayerViewer& viewer = *table->viewer;
    // The hand depends on the role, since a player may bat and throw with different hands.
    bool isLeft = viewer.player->IsLeftHandAs(role);
    viewer.Play(role, isLeft, viewer.OwnMotion(role, isLeft));
  }

  Ref<Turntable> table;
};

}  // namespace

TOOL("model", PlayerModelTestScene, "a player's model in each role's gear and motion")
