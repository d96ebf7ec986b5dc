namespace Engine;

/// <summary>Something that plays states by name: a figure, or an effect that code starts like one.</summary>
public interface IAnimator
{
    /// <summary>How often the state was played through: 1 = once.</summary>
    float Progress { get; }

    /// <summary>Changes the state at once; <paramref name="from"/> = where to begin (0 to 1), null = one that plays already goes on.</summary>
    void Play(string state, float? from = null);
}
