"""The stat curves: what is added, for each value of a stat, to a tuning value that follows it in a straight line."""
import numpy as np

STATS = range(1, 151)
LEVELS = 6

CURVES = """
    HitManualContectCorrection HitManualPowerCorrection HitZoneContectCorrection HitZonePowerCorrection
    HitZoneMinusPowerLHPerPower HitZonePlusPowerLHPerContact ContactBaxEXTMaxCorrection
    BuntFoulDegreeRatioCorrection BuntLineDegreeRatioCorrection SZoneBattingEYEStartCorrection
    BallPenaltyDecreasEyeCorrection BallMoveStatRate BestGageConstCorrection PowerGageConstCorrection MentalStatRate
    RecoveryINNProtageCorrection NormalControlMISCorrection RunnerRunTimeCorrection NextBaseRunJRCorrection
    AdvancedRunCorrection NonForceRunCorrection LeadOffReturnSpeedCorrection LeadReturnRateCorrection
    LeadDistanceFactorMaxCorrection LeadDistanceFactorMinCorrection StealStartTimeMaxAICorrection
    StealStartTimeMinAICorrection StealStartTimeMaxUserCorrection StealStartTimeMinUserCorrection
    DefenseRunTimeCorrection RunOffsetCorrection ReactionTimeINCorrection ReactionTimeOUTCorrection
    DirectThrowLimitCorrection ThrowSpeedCorrection DivingOUTCatchTryCorrection FenceCatchSuccessCorrection
    FencePlayDelayCorrection FencePlayToFenceTimeRateCorrect FumERRPProtageCorrection TunERRPProtageCorrection
    OUTMufERRPProtageCorrection JugERRPProtageCorrection INThrERRProtageCorrection OUTThrERRProtageCorrection
    ERRTeamOverallLimitCorrection ContectStatRate DefenseStatRate RunStatRate StuffStatRate ThrowStatRate
""".split()
# These have a column for each difficulty level.
LEVEL_CURVES = """
    SwingSTRIKESWINGEYE SwingBALLSWINGEYE MissSwingSPD MissSwingPOW MissSwingCON MissSwingMOV ContactBallTracking
    AI1BRunnerHoldPROTAGE AI2BRunnerHoldPROTAGE AIPitcherControlBEST AIPitcherControlPOWER AIPitcherControlNORMAL
    AIPitchingInsideSTRIKE AIPitchingInsideBALL
""".split()

# {stat: value}, with straight lines between these points. A curve that is not listed here is 0 for every stat.
BENDS = {}


def curve(name, columns):
    knots = BENDS.get(name, {0: 0})
    return [[stat] + [np.interp(stat, list(knots), list(knots.values()))] * columns for stat in STATS]


def tables():
    return {name: curve(name, 1) for name in CURVES} | {name: curve(name, LEVELS) for name in LEVEL_CURVES}
