using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Guilds;

/// <summary>What a member's deed brings: experience for the guild, and contribution for the member.</summary>
internal readonly record struct Gain(long Exp, long Contribution)
{
    public static readonly Gain OfCoinSigning = new(Exp: 100, Contribution: 50),
        OfGoldSigning = new(Exp: 300, Contribution: 150),
        OfGift = new(Exp: 50, Contribution: 25),
        OfChapterFight = new(Exp: 100, Contribution: 50);

    /// <summary>Refuses a reported gain that is larger than this one.</summary>
    public Gain AsToldBy(Call call) =>
        new(call.Number("exp", least: 0, Exp), call.Number("contribution", least: 0, Contribution));
}
