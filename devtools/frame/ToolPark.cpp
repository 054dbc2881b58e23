/*
 * Builds the match world with its camera, then swaps stadiums and light in it through the stadium
 * manager.
 */
#include "devtools/frame/ToolPark.h"

#include "devtools/frame/Inspector.h"
#include "engine/draw/SceneCamera.h"

INSPECT_ENUM(CameraType)

ToolPark::ToolPark()
    : world(Instantiate(UIResc("Match/GamePlayWorld").GetObject())), gameCamera(world->GetInChildren<SceneCamera>()) {
  cameras.Initialize(*gameCamera, CameraLevel::_02);
}

void ToolPark::Load(int stadiumID) {
  stadiumMgr.devStadiumID = StadiumTBL::Find(stadiumID) ? stadiumID : StadiumTBL::Rows().front().uID;
  stadiumMgr.Reset();
  stadiumMgr.Initialize(true);
}

void ToolPark::SetTimeOfDay(float time) {
  // A time of 1.25 selects the night state at 0.25, while exactly 1 is still the end of the day
  // state.
  bool isNight = time > 1;
  stadiumMgr.SetDayNightState(isNight ? StadiumDayNightState::Night : StadiumDayNightState::Day, true);
  stadiumMgr.SetDayNight(isNight ? time - 1 : time);
}
