namespace Lumora;

public sealed partial record Character
{
    /// <summary>So many things can be found out about a trainee in the city.</summary>
    const int CityFacts = 6;

    /// <summary>The hearts won in the city, and what was found out there, are gone.</summary>
    public void ForgetCity()
    {
        Store.Set("TR_heart_" + Id, 0);
        for (var fact = 0; fact < CityFacts; fact++)
            Store.Set($"GetTR_Info_Type_{fact}_{Id}", 0);
    }
}
