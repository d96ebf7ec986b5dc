/*
 * Gives callbacks without a result a type for zero to three arguments.
 */
namespace EmberWilds;

public delegate void Callback();
public delegate void Callback<in T>(T a);
public delegate void Callback<in T, in U>(T a, U b);
public delegate void Callback<in T, in U, in V>(T a, U b, V c);
