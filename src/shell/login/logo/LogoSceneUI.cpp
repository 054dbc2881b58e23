/*
 * Creates the logo screens and links them into a chain, in which each knows its successor and the
 * last one leads to End.
 */
#include "shell/login/logo/LogoSceneUI.h"

TEMPLATE("Login/LogoSceneUI", LogoSceneUI)

void LogoSceneUI::Describe(Fields& f) { FIELD(goBackground); }

void LogoSceneUI::Init() {
  // End is the number of logos, 3, so a new logo has to stand before it in the enum.
  NewBases(ToInt(LogoSceneSeq::End));
  UIManager::Init();
  ActiveStep(LogoSceneSeq::Google, "Google_Splash_Final_SPR_2", LogoSceneSeq::Varnholt);
  ActiveStep(LogoSceneSeq::Varnholt, "VarnholtTitle", LogoSceneSeq::Brackwood);
  ActiveStep(LogoSceneSeq::Brackwood, "BrackwoodTitle", LogoSceneSeq::End);
  // Hides the screens again until the state manager enters them one by one.
  SetActiveAll(false);
}

void LogoSceneUI::ActiveStep(LogoSceneSeq type, const UIResc& resc, LogoSceneSeq next) {
  Ref<LogoAnimationUI> step = Active<LogoAnimationUI>(ToInt(type), resc, {}, true, false);
  if (step) step->Setting(next, {this, &LogoSceneUI::OnNextStep});
}
