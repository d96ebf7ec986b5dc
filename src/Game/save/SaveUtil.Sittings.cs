using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds;

// How far each session of play has gone. This tells which of two saves contains the other one
public static partial class SaveUtil
{
    private static readonly string[] StepKeys = [BagKey, CarriedKey, ExperienceKey];

    private static string _sitting = "";
    private static long _steps;
    private static int _levelOfStep;

    /// <summary>Notes a new session of play in the current slot. From then on the slot differs from every copy of it.</summary>
    internal static void BeginSitting() =>
        AllOrNothing(() =>
        {
            const int SignLength = 8;
            // The game's own random numbers could give two machines the same sign
            string sign = RandomNumberGenerator.GetHexString(SignLength, lowercase: true);
            var before = Sittings.Read(Load);
            Save(Sittings.EarlierKey, before.Steps);
            Save(Sittings.MarksKey, before.With(new(sign)).Marks);
            (_sitting, _steps, _levelOfStep) = (sign, 0, getPlayerLevel());
            SaveSteps();
            SaveSlots.ForgetSent(Registry.SavePrefix);
            Store.Committing = CountStep;
        });

    /// <summary>From now on, the slot's records change because they are moved or replaced, and not because somebody plays.</summary>
    private static void EndSitting() => Store.Committing = null;

    /// <summary>
    /// Counts a step when a bag, the experience or the level has changed. Other records also change while the player
    /// stands still.
    /// </summary>
    private static void CountStep(IReadOnlySet<string> changed)
    {
        int level = Registry.Player?.curLevel ?? _levelOfStep;
        bool hasNewLevel = level != _levelOfStep && changed.Contains(FullKeyOf(BaseKey));
        bool isStep = hasNewLevel;
        foreach (string key in StepKeys)
            isStep |= changed.Contains(FullKeyOf(key));
        if (!isStep)
            return;
        if (hasNewLevel)
            _levelOfStep = level;
        _steps++;
        SaveSteps();
    }

    private static void SaveSteps() =>
        Save(
            Sittings.LatestKey,
            Scratch
                .Clear()
                .Append(_sitting)
                .Append('*')
                .Append(_steps)
                .Append('*')
                .Append(LastPlay.ThisMachine)
                .Append('*')
                .Append(ClacUtil.timeToInt(Registry.LastServerTime))
        );
}
