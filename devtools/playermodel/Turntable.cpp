#include "devtools/playermodel/Turntable.h"

#include "cards/tables/PlayerTBL.h"
#include "cards/tables/TeamListTBL.h"
#include "devtools/frame/Inspector.h"
#include "engine/draw/SceneCamera.h"

COMPONENT(Turntable)
INSPECT_ENUM(DragTarget)

namespace {

constexpr Vec3 kStand{0, 0, 8}, kEye{0.5f, 1.1f, 3.5f};

}  // namespace

Ref<Turntable> Turntable::Open(const Ref<Object>& parent) {
  Ref<Turntable> table = Instantiate(UIResc("Tools/Turntable").GetObject(), parent)->GetInChildren<Turntable>();
  ToolPark& park = table->park.emplace();
  park.Load(0);
  table->light = park.world->Find("Directional Light");
  table->vLightC = table->light->localAngles();
  table->viewer = Object::Create("Player", park.world)->Add<PlayerViewer>();
  const PlayerData& first = PlayerTBL::Rows().front();
  table->viewer->Initialize(first.playerID, TeamListTBL::GetData(first.teamID)->homeUniform());
  table->ResetView();
  return table;
}

void Turntable::ResetView() {
  viewer->object().localPosition = kStand;
  viewer->object().SetLocalAngles({0, 180, 0});
  park->gameCamera->object().localPosition = kEye;
  park->gameCamera->object().SetLocalAngles(Vec3(0));
  park->gameCamera->fieldOfView = 34;
  light->SetLocalAngles(vLightC);
}

void Turntable::OnDrag(Vec2 delta) {
  onMove();
  constexpr float kDegrees = 0.5f, kMetres = 0.01f;
  Object& model = viewer->object();
  if (drag == DragTarget::Model) model.SetLocalAngles(model.localAngles() - Vec3(0, delta.x * kDegrees, 0));
  if (drag == DragTarget::Light) light->SetLocalAngles(light->localAngles() + Vec3(delta * kDegrees, 0));
  if (drag == DragTarget::Camera) park->gameCamera->object().localPosition -= Vec3(delta * kMetres, 0);
}

bool Turntable::OnWheel(Vec2 notches) {
  onMove();
  park->gameCamera->fieldOfView = std::clamp(park->gameCamera->fieldOfView - 2 * notches.y, 4.f, 90.f);
  return true;
}
