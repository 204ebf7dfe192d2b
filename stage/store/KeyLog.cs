using System.Buffers.Binary;

namespace Lumora.Stage;

/// <summary>
/// SQLite keeps what was written last in a log beside the file. A log of another day or another game, which a backup or a
/// sync program has put there, would be mixed into the file without a word.
/// </summary>
/// <param name="Begins">The edition that the log's first write has made; null: there is no such write.</param>
/// <param name="Own">The edition of the file without its log.</param>
readonly record struct KeyLog(int? Begins, int Own)
{
    // where SQLite's format has them
    const int EditionInPage = 68;
    const int FirstPageNumber = 32;
    const int FirstPage = 56;

    public static string Of(string file) => file + "-wal";

    public static KeyLog Beside(string file)
    {
        const int PageWithEdition = 1;

        var log = Of(file);
        var hasWrite = File.Exists(log) && ReadNumber(log, FirstPageNumber) == PageWithEdition;
        return new(hasWrite ? ReadNumber(log, FirstPage + EditionInPage) : null, ReadNumber(file, EditionInPage));
    }

    /// <summary>Whether the log goes on where the file ends. Some of it may have come into the file already.</summary>
    /// <param name="edition">The edition of the file with its log.</param>
    public bool Continues(int edition)
    {
        const int Unknown = 0; // an older game, or the page with it is spoilt, and the log has a good one

        return Begins == null || Own == Unknown || (Begins - 1 <= Own && Own <= edition);
    }

    /// <summary>0 where the file has ended.</summary>
    static int ReadNumber(string file, int at)
    {
        using var bytes = File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        Span<byte> number = stackalloc byte[sizeof(int)];
        bytes.Position = at;
        var isThere = bytes.ReadAtLeast(number, number.Length, throwOnEndOfStream: false) == number.Length;
        return isThere ? BinaryPrimitives.ReadInt32BigEndian(number) : 0;
    }
}
