/*
 * Plays the logos one after another and then loads the login scene. OnStart registers the logo
 * screens as steps of a state manager; a step that ends calls back into OnNextStep, which starts
 * the following one or, at End, leaves the scene.
 */
#include "shell/login/logo/LogoScene.h"

#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "app/frame/GameSetting.h"
#include "engine/services/AudioSource.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

SCENE("LogoScene", LogoScene)

void LogoScene::OnCreate() { AppConfig::Setting(); }

void LogoScene::OnStart() {
  AppScene::Push(this);
  Platform::Inst().SetNeverSleep(true);
  GameSetting::LoadSetting();
  sceneUI = MainUI::ActiveUI<LogoSceneUI>(UI::LogoScene, "Login/LogoSceneUI");
  // Without the screen there are no steps to play, so the login is loaded at once.
  if (!sceneUI) return OnNextStep(LogoSceneSeq::End);

  sceneUI->onNextStep = {this, &LogoScene::OnNextStep};
  // Needs the loaded settings, and has to precede the first step, which plays its sound on entry.
  for (auto& sound : sceneUI->object().GetAllInChildren<AudioSource>()) sound->SetVolume(GameSetting::fVolume_EFFECT);
  for (auto step : {LogoSceneSeq::Google, LogoSceneSeq::Varnholt, LogoSceneSeq::Brackwood}) {
    stepMgr.Add(step, *sceneUI->StepOf(step));
  }
  stepMgr.ChangeState(LogoSceneSeq::Google, true);
}

void LogoScene::OnDestroy() {
  // When the program ends, the logos' screens may have been destroyed first.
  if (!std::exchange(sceneUI, nullptr)) return;
  // The steps are the screens themselves, so the manager lets go of them before CleanUIs.
  stepMgr.Destroy();
  MainUI::CleanUIs();
}

void LogoScene::OnNextStep(LogoSceneSeq next) {
  stepMgr.ChangeState(next);
  if (next != LogoSceneSeq::End) return;
  if (sceneUI) UIUtil::SetActive(sceneUI->goBackground, true);
  AppScene::Load(SceneType::LoginScene);
}
